/*
 * Numbers body parts without gaps from 0, so MAX is 9.
 */
namespace Game;

public enum BodyPartType { None, Hair, Head, Torso, Arms, Legs, Shoes, ArmAccessories, HeadAccessories, MAX }
