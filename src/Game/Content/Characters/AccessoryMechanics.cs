namespace Game;

/// <summary>
/// The values are bits and can be combined: Glide and Placeholder together are 6, and HasMechanic
/// then asks for both.
/// </summary>
[Flags]
public enum AccessoryMechanics
{
    None = 0,
    Glide = 2,
    Placeholder = 4,
}
