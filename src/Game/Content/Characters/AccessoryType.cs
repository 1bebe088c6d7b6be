namespace Game;

/// <summary>What a character can wear. Saved as numbers; each value is the name of a template.</summary>
public enum AccessoryType : byte
{
    None = 0,
    Cape = 1,
    Light_Helmet = 2,
    Sunglasses = 3,
    Gas_Mask = 4,
    Crown = 5,
    Aeon_Visor = 6,
    Flower_Wreath = 7,
    Paper_Hat = 8,
    Feather_Fan = 9,
    Bell_Collar = 10,
    Snail_Pack = 11,
    COUNT = 12,
}
