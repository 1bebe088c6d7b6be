namespace Game;

public static class Structs
{
    /// <summary>An amount of a currency or an item.</summary>
    public struct Value(GlobalType type, int amount)
    {
        public GlobalType Type = type;
        public int Amount = amount;
    }
}
