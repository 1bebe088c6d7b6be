/*
 * Loads stunt vehicles and moves them between the road and the character. LoadVehicle starts a
 * routine that either leaves the loaded holder waiting under a parent, with a shine on it, or
 * hands the vehicle inside it to EquipVehicle. Equipping swaps the animator controller, tilts and
 * lifts the visuals and hangs the vehicle on the character; DestroyVehicle brings back the running
 * controller and the height. VehicleAnimator marks whether he has a vehicle, and both methods go
 * by it.
 */
namespace Game;

// What the character rides on: it waits on the road, comes under his feet for a stunt, and is gone afterwards.
public sealed partial class MainCharacterController
{
    private const float PickUpHeight = 0.8f, EmptyVehicleTime = 0.1f;

    public Animator? VehicleAnimator { get; set; }
    public StuntVehicleType currentVehicleType { get; set; }

    /// <summary>Puts a vehicle at that place of the road, or under the character's feet if it is given no parent.</summary>
    public void LoadVehicle(StuntVehicleType type, Node? parent, Vector3 position)
    {
        if (type == StuntVehicleType.None) DestroyVehicle();
        else Routines.Shared.Run(VehicleLoader(type, parent, position));
    }

    private IEnumerator<Wait> VehicleLoader(StuntVehicleType type, Node? parent, Vector3 position)
    {
        // Noted before loading, because a parent that is destroyed meanwhile would look the same
        // as one that was not given.
        bool waits = parent != null;
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Vehicles/" + type, ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        // The road, or the character himself, may have gone meanwhile.
        if (load.AssetTransform.Live() is not { } template || this == null || (waits && parent == null)) yield break;
        Node holder = template.Copy();
        HandleVehicleAppearance(holder, type);
        if (waits)
        {
            holder.SetParent(parent);
            holder.Position = position + new Vector3(0, PickUpHeight, 0);
            holder.LocalRotation = Quaternion.Identity;
            ShineFrom(holder);
        }
        else
        {
            // Equipping comes before the holder is removed, since the vehicle sits two levels
            // inside it and has to be taken out first.
            EquipVehicle(GetVehicleFromHolder(holder), type);
            holder.Remove();
        }
    }

    private static void ShineFrom(Node holder)
    {
        // The greatest float as duration keeps the shine going until EquipVehicle removes it. A
        // missing effect leaves the vehicle without one.
        EffectPlayer? shine = LevelController.instance!.PlayEffectUnpooled(EffectId.Effect_PowerUp_LongDistance_Shine_Yellow, Vector3.Zero,
            followTarget: null, laneObject: null, float.MaxValue);
        if (shine == null) return;
        shine.Node.SetParent(holder);
        shine.Node.LocalPosition = Vector3.Zero;
    }

    public static Node GetVehicleFromHolder(Node holder) => holder.Child(0).Child(0);

    /// <summary>Gives a vehicle the character's colours and the light of the place. Later changes of the light don't reach it.</summary>
    public void HandleVehicleAppearance(Node holder, StuntVehicleType type)
    {
        // Other types keep the look of their prefab.
        if (type != StuntVehicleType.Scooter) return;
        Material paint = holder.GetBelow<BodyRenderer>(inactive: true)!.Material;
        paint.MainTexture = CurrentModel.scooterTexture;
        // Where no level with a sun is present, the menu's light values are used.
        Node? sun = LevelController.instance.Live()?.SceneDirectionalLight;
        (Vector4 direction, Color light, Color ambient) = sun != null ? LevelController.LightingFrom(sun)
            : (MainMenuCamera.MainMenuLightDir, MainMenuCamera.MainMenuLightColor, MainMenuCamera.MainMenuAmbient);
        Light(paint, direction, light, ambient);
    }

    public void EquipVehicle(Node vehicle, StuntVehicleType type)
    {
        // A vehicle he still has goes at once, so two don't hang on him together.
        if (VehicleAnimator != null) VehicleAnimator.Node.RemoveNow();
        EffectPlayer? shine = vehicle.GetBelow<EffectPlayer>(inactive: true);
        if (shine != null) shine.Node.RemoveNow();
        VehicleAnimator = vehicle.Get<Animator>();
        // If the animator sits further down, its node becomes the vehicle. The outer node is
        // removed after a tenth of a second, by which time the inner one has been hung on the
        // character.
        if (VehicleAnimator == null)
        {
            VehicleAnimator = vehicle.GetBelow<Animator>(inactive: true)!;
            vehicle.Remove(EmptyVehicleTime);
            vehicle = VehicleAnimator.Node;
        }

        CharacterModelAsset model = CurrentModel;
        // A model without a vehicle controller keeps the one it has. Otherwise the cache is
        // cleared and the face flags are set after the swap, so that they reach the new
        // controller.
        if (model.vehicleController != null)
        {
            MyAnimator.Controller = model.vehicleController;
            BasicRunner.OverrideStuntClips(model.GetStuntClipOverrides(type));
            AnimatorParameterCache.ClearCache();
            SetAnimatorStatesForAccessory(currentAccessoryType);
        }
        VehicleInfo info = LaneObject.General.stuntVehicleSettings.FindVehicleInfo(type);
        Visuals.Euler = new Vector3(info.characterRotationX, 0, 0);
        Visuals.SetLocalPositionY(info.vehicleHeightOffset);
        Hang(vehicle, VehicleParent);
        currentVehicleType = type;
        LevelController.instance!.PlayEffect(EffectId.Effect_Trick_Get_Vehicle, MyTransform.Position, MyTransform, laneObject: null,
            minimumDuration: 0, keepOffset: false);
    }

    public void DestroyVehicle()
    {
        // Without a vehicle nothing is reset, so calling this twice does no more than calling it
        // once.
        if (VehicleAnimator == null) return;
        CharacterModelAsset model = CurrentModel;
        if (model.runController != null)
        {
            MyAnimator.Controller = model.runController;
            OverrideHit();
            AnimatorParameterCache.ClearCache();
            SetAnimatorStatesForAccessory(currentAccessoryType);
        }
        ActiveController.SetForwardRotation();
        Visuals.SetLocalPositionY(0);
        currentVehicleType = StuntVehicleType.None;
        VehicleAnimator.Node.Remove();
        // Cleared so that the next call, or the next EquipVehicle, does not deal with the removed
        // node.
        VehicleAnimator = null;
    }
}
