namespace Game;

/// <summary>Bars that are filled by a material of their own, so that their panel need not be built again.</summary>
public static class BarFill
{
    private static readonly int FillId = Shader.Id("_fillAmount");

    /// <summary>Gives the bar its material, and shows so much of it.</summary>
    public static void Setup(Image bar, float part)
    {
        bar.Material = ResLoadBase.InstantiateMaterial(bar.Material!);
        Set(bar, part);
    }

    public static void Set(Image bar, float part) => bar.Material!.Set(FillId, part);
}
