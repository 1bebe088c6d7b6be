namespace Game;

public struct ChestRandomReward()
{
    public int RandomMinCount;
    public int RandomMaxCount;
    public RandomReward[] RandomRewards = [];
}
