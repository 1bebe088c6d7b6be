namespace Game;

/// <summary>A chance that grows until it is taken. The configuration and the sites share these objects.</summary>
public sealed class RandomWeight
{
    public float WeightAdd;
    public float WeightMultOnChoose;
    public float WeightAccumulated;

    public RandomWeight() { }

    public RandomWeight(float add, float mult)
    {
        WeightAdd = add;
        WeightMultOnChoose = mult;
    }

    public float Accumulate() => WeightAccumulated += WeightAdd;
    public void Choose() => WeightAccumulated = WeightAccumulated * WeightMultOnChoose - WeightAdd;
}
