namespace Game;

/// <summary>What a character can wear. Saved as numbers; each value is the name of a template.</summary>
public enum AccessoryType : byte
{
    None = 0, Cape, Light_Helmet, Sunglasses, Gas_Mask, Crown, Aeon_Visor, Flower_Wreath, Paper_Hat, Feather_Fan, Bell_Collar,
    Snail_Pack = 11, COUNT,
}
