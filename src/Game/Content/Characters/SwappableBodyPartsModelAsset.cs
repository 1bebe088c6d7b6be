namespace Game;

/// <summary>A model whose parts and light can be swapped. Nothing in the game does so yet.</summary>
public class SwappableBodyPartsModelAsset : DataAsset
{
    public BodyPartCollection[] BodyPartCollections = [];
    public NamedCurve[] LightingLookupCurves = [];
    public List<float> LightingLookupValues = [];
    public Color32[] LightingColors = [];
    public Texture? LightingTex;
}
