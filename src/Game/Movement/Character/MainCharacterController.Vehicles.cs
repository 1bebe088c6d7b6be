/*
 * Loads, equips and destroys the stunt vehicle, and keeps its animator and type. The animator may
 * be null, as may the parent for a new vehicle.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public Animator? VehicleAnimator { get; set; }
    public StuntVehicleType currentVehicleType { get; set; }

    public void LoadVehicle(StuntVehicleType type, Node? parent, Vector3 position) => NotYet.Say();
    public void EquipVehicle(Node vehicle, StuntVehicleType type) => NotYet.Say();
    public void DestroyVehicle() => NotYet.Say();
    public static Node? GetVehicleFromHolder(Node holder) => NotYet.Answer<Node?>(null);
}
