/*
 * Numbers the vehicles. Look-ups compare this value and do not use it as an index, so lists may
 * leave vehicles out.
 */
namespace Game;

public enum StuntVehicleType : byte { None, Scooter, COUNT }
