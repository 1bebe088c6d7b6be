/*
 * Shows one sprite on a plain ground by way of a Canvas made for it, with the sprite's size in the
 * label.
 */
namespace Desktop;

/// <summary>A picture with its size in units of the interface.</summary>
internal sealed class PictureCell : SheetCell
{
    private readonly Sprite sprite;

    public PictureCell(string name, Sprite sprite) : base(name + Text($"  {sprite.Size.X} × {sprite.Size.Y}"))
    {
        this.sprite = sprite;
        Width = Height = 190;
    }

    public override void Build(Node root)
    {
        AddCamera(root, Color.Parse("#A9C4CC"));
        Node canvas = new("Canvas", root);
        canvas.Add<UiRect>();
        canvas.Add<Canvas>();
        Node picture = new("Picture", canvas);
        // Anchors at opposite corners with no extra size stretch the rectangle over the whole
        // canvas; KeepAspect then holds the sprite's proportions.
        UiRect rect = picture.Add<UiRect>();
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        Image image = picture.Add<Image>();
        (image.Sprite, image.KeepAspect) = (sprite, true);
    }
}
