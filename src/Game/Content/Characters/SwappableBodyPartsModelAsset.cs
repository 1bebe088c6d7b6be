namespace Game;

public class SwappableBodyPartsModelAsset : DataAsset
{
    public BodyPartCollection[] BodyPartCollections = [];
    public NamedCurve[] LightingLookupCurves = [];
    public List<float> LightingLookupValues = [];
    public Color32[] LightingColors = [];
    public Texture? LightingTex;
}
