namespace Game;

/// <summary>The parts of a body that can be swapped. Nothing in the game uses them yet.</summary>
public enum BodyPartType
{
    None = 0,
    Hair = 1,
    Head = 2,
    Torso = 3,
    Arms = 4,
    Legs = 5,
    Shoes = 6,
    ArmAccessories = 7,
    HeadAccessories = 8,
    MAX = 9,
}
