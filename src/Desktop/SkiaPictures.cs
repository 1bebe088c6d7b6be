namespace Desktop;

/// <summary>Decodes PNG and SVG files.</summary>
internal sealed class SkiaPictures : IPictureDecoder
{
    public Color32[]? Decode(PictureFile file) => throw new NotImplementedException();
}
