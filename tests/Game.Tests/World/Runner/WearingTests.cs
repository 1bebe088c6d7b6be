/*
 * Checks how accessories, a cape, vehicles and jump springs are put on a character and taken off
 * again. What is put on does not arrive inside the call: LoadAccessory and LoadVehicle only ask
 * for it, and the tests let frames pass through Arrive or Hands.Until before they look. Taking off
 * works at once. The track is a field, so each test has its own, and Dispose ends it.
 */
namespace Game.Tests;

/// <summary>What he wears, and what he rides on.</summary>
public sealed class WearingTests : IDisposable
{
    private readonly Track track = new();

    /// <summary>
    /// Read from the track at each use and not kept, so the tests see the character that the track
    /// has at that moment.
    /// </summary>
    private MainCharacterController Runner => track.Character;

    public void Dispose() => track.Dispose();

    [Fact]
    public void One_accessory_comes_at_a_time_and_the_first_wins()
    {
        Runner.LoadAccessory(AccessoryType.Crown);
        // Asked for before the crown has arrived, and therefore dropped.
        Runner.LoadAccessory(AccessoryType.Light_Helmet);
        Arrive();
        Node crown = Runner.CurrentAccessory!;
        Assert.Equal((AccessoryType.Crown, Runner.CapeParent, crown), (Runner.currentAccessoryType, crown.Parent, Runner.CurrentAccessoryRenderer));
        Assert.Same(Runner.materials![6], crown.Get<Renderer>()!.SharedMaterial);

        // Neither COUNT nor the type that he already wears may change anything. Half a second
        // gives a load started by mistake the time to arrive.
        Runner.LoadAccessory(AccessoryType.COUNT);
        Runner.LoadAccessory(AccessoryType.Crown);
        track.Run(0.5f);
        Assert.Same(crown, Runner.CurrentAccessory);

        Runner.LoadAccessory(AccessoryType.Gas_Mask);
        Arrive(AccessoryType.Gas_Mask);
        // The variable still holds the old node, but a removed node compares equal to null.
        // Assert.Null looks at the reference alone and would fail here.
        Assert.True(crown == null && Runner.CurrentAccessory!.Parent == Runner.GasMaskParent);
    }

    [Fact]
    public void Taking_off_does_not_stop_what_is_on_its_way_but_a_change_of_character_does()
    {
        Runner.LoadAccessory(AccessoryType.Crown);
        Arrive();
        // None takes the crown off without a frame in between, yet the helmet asked for just
        // before it still comes.
        Runner.LoadAccessory(AccessoryType.Light_Helmet);
        Runner.LoadAccessory(AccessoryType.None);
        Assert.Equal((true, AccessoryType.None), (Runner.CurrentAccessory == null, Runner.currentAccessoryType));
        Arrive(AccessoryType.Light_Helmet);

        Runner.LoadAccessory(AccessoryType.None);
        Runner.LoadAccessory(AccessoryType.Sunglasses);
        // This drops the sunglasses that are on their way, so nothing may arrive in the next half
        // second.
        Runner.CharacterAppearanceAboutToChange();
        track.Run(0.5f);
        Assert.True(Runner.CurrentAccessory == null);
        // The same type can be asked for again, so the dropped load must not block the next one.
        Runner.LoadAccessory(AccessoryType.Sunglasses);
        Arrive(AccessoryType.Sunglasses);
    }

    [Fact]
    public void A_cape_moves_as_he_does_and_is_lit_below_its_root()
    {
        Runner.SetCapeTrigger("Run");
        Runner.LoadAccessory(AccessoryType.Cape);
        Arrive();
        Animator cape = Runner.CapeAnimator!;
        // The cape has its renderer on the second child, unlike the crown, whose own node carries
        // it. The material has to go there.
        Assert.Same(Runner.CurrentAccessory!.Child(1), Runner.CurrentAccessoryRenderer);
        Assert.Same(Runner.materials![6], Runner.CurrentAccessoryRenderer!.Get<Renderer>()!.SharedMaterial);
        track.Frame();
        // The "Run" given before there was a cape has no effect on it: it hangs, while the same
        // trigger further down makes it flutter.
        Assert.True(cape.State(0).Is("Hang"));
        // Only the last one of a frame counts.
        Runner.SetCapeTrigger("Glide");
        Runner.SetCapeTrigger("Run");
        track.Frame();
        Assert.True(cape.State(0).Is("Flutter"));
        track.Do("jump");
        // No cape trigger is set by hand here; the jump itself has to bring the cape up.
        track.Run(0.2f);
        Assert.True(cape.State(0).Is("Up"));
    }

    [Fact]
    public void A_ride_changes_how_he_moves_and_stands_until_it_ends()
    {
        CharacterModelAsset model = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(Runner.currentCharacter).characterModelAsset!;
        // Counted before the first ride and compared after the last, so that neither of the two
        // scooters leaves a node behind.
        int nodes = TestHost.NodeCount;
        Runner.LoadVehicle(StuntVehicleType.Scooter, null, Vector3.Zero);
        track.Hands.Until(() => Runner.VehicleAnimator != null);
        Animator first = Runner.VehicleAnimator!;
        Assert.Equal((model.vehicleController, 0.3f, StuntVehicleType.Scooter),
            (Runner.MyAnimator.Controller, Runner.Visuals.LocalPosition.Y, Runner.currentVehicleType));
        Assert.Same(model.scooterTexture, first.Node.GetBelow<BodyRenderer>()!.SharedMaterial!.MainTexture);

        // A second scooter is not ignored, as a second crown is: it replaces the first, and only
        // one child stays below VehicleParent.
        Runner.LoadVehicle(StuntVehicleType.Scooter, null, Vector3.Zero);
        track.Hands.Until(() => Runner.VehicleAnimator != first);
        Assert.True(first == null && Runner.VehicleParent!.ChildCount == 1);

        Runner.LoadVehicle(StuntVehicleType.None, null, Vector3.Zero);
        track.Frame();
        Assert.Equal((model.runController, 0, StuntVehicleType.None, nodes),
            (Runner.MyAnimator.Controller, Runner.Visuals.LocalPosition.Y, Runner.currentVehicleType, TestHost.NodeCount));
        // Without a vehicle there is nothing to give back.
        Runner.MyAnimator.Controller = model.vehicleController;
        Runner.DestroyVehicle();
        Assert.Same(model.vehicleController, Runner.MyAnimator.Controller);
    }

    [Fact]
    public void After_a_ride_he_still_punches_in_his_own_way()
    {
        LevelController.InstantiatePlayer(CharacterType.Glimber, AccessoryType.None, asPlayer: true);
        Runner.EnableCharacter();
        Runner.LoadVehicle(StuntVehicleType.Scooter, null, Vector3.Zero);
        track.Hands.Until(() => Runner.VehicleAnimator != null);
        Runner.DestroyVehicle();
        Clip own = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(CharacterType.Glimber).characterModelAsset!.customHitAnim!;
        // Getting the plain running controller back is not enough: it has to be an override
        // controller with this character's own clip in it.
        Assert.Contains(Assert.IsType<OverrideController>(Runner.MyAnimator.Controller).Overrides, clip => clip.Override == own);
    }

    [Fact]
    public void A_scooter_waits_on_the_road_and_not_where_the_road_has_gone()
    {
        Node road = new("Trigger"), gone = new("Gone");
        Runner.LoadVehicle(StuntVehicleType.Scooter, road, new Vector3(2, 0, 30));
        Runner.LoadVehicle(StuntVehicleType.Scooter, gone, Vector3.Zero);
        // Removed before a frame has passed, so its scooter arrives when the parent is already
        // gone.
        gone.RemoveNow();
        track.Hands.Until(() => road.ChildCount > 0);
        // Gives the second scooter time to turn up in a wrong place, such as below the runner.
        track.Run(0.3f);
        Node holder = road.Child(0);
        // The holder stands 0.8 above the height that was asked for.
        Assert.Equal(new Vector3(2, 0.8f, 30), holder.Position);
        Assert.Equal(Vector3.Zero, holder.GetBelow<EffectPlayer>()!.Node.LocalPosition);
        Assert.True(Runner.VehicleAnimator == null);

        // A vehicle that has its animator further down leaves the empty part behind for a moment.
        Node vehicle = MainCharacterController.GetVehicleFromHolder(holder), shell = new("Shell", holder);
        // Builds holder, shell and vehicle one below the other, so that EquipVehicle has to look
        // for the animator below the node it is given.
        vehicle.SetParent(shell);
        Runner.EquipVehicle(shell, StuntVehicleType.Scooter);
        Assert.Equal((vehicle, Runner.VehicleParent), (Runner.VehicleAnimator!.Node, vehicle.Parent));
        // The shell is removed within 0.2 s. The vehicle outlives it because it has been moved to
        // VehicleParent by then.
        track.Run(0.2f);
        Assert.True(shell == null && vehicle != null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Springs_are_in_his_hands_while_he_jumps_high(bool enabled)
    {
        // The opposite comes first, so that the second call is a real change for both values.
        Runner.SetItemHighJumpEnabled(!enabled);
        Runner.SetItemHighJumpEnabled(enabled);
        Assert.Equal((enabled, enabled, enabled), (Runner.ItemHighJumpLeft!.Node.ActiveInTree, Runner.ItemHighJumpRight!.Node.ActiveInTree,
            Runner.MyAnimator.GetBool(MovementController.HasHighJumpId)));
    }

    /// <summary>
    /// Without a type the wait ends at any accessory. While an old one may still be worn the new
    /// type has to be named, or the old one could end the wait too early.
    /// </summary>
    private void Arrive(AccessoryType accessory = AccessoryType.None) =>
        track.Hands.Until(() => Runner.CurrentAccessory != null && (accessory == 0 || Runner.currentAccessoryType == accessory));
}
