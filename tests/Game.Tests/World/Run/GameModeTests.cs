/*
 * Calls ChangeGameMode and EndGameMode on the level of a TestRoad, without playing a flight, and
 * checks what they do to energies, skills and control. Another test fills the bonus level by hand
 * and clears it. The tests set the level's state themselves, so the order of their assignments and
 * calls matters.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class GameModeTests
{
    [Fact]
    public void Energies_rest_in_a_flight_and_the_first_person_ends()
    {
        using TestRoad road = new();
        LevelController level = road.Level;
        GameSkill firstPerson = (GameSkill)ResLoad.instance!.FindItemAsset(GlobalType.Skill_FirstPerson)!.SkillGroups[0].Skills[0];
        level.energyController.paused = false;
        FirstPersonSkill.FirstPersonActive = true;
        // While collectables are ignored the change is refused, and nothing else may be touched by
        // the attempt.
        Settings.Features!.IgnoreCollectables = true;
        level.ChangeGameMode(GameMode.SuperHero, 0);
        Assert.Equal((GameMode.Default, false, true), (level.CurrentGameMode, level.energyController.paused, FirstPersonSkill.FirstPersonActive));

        Settings.Features.IgnoreCollectables = false;
        level.InitializeState = 9000;
        level.ChangeGameMode(GameMode.SuperHero, 0);
        // An infinite Elapsed is how the skill is made to end.
        Assert.Equal((true, false, float.PositiveInfinity), (level.energyController.paused, FirstPersonSkill.FirstPersonActive, firstPerson.Elapsed));
        Assert.Same(level.MainCharacterController.SuperHeroRunner, level.MainCharacterController.ActiveController);
        // Only the end of a flight lets them go on, and another mode's end does nothing to them.
        level.EndGameMode(0);
        Assert.False(level.energyController.paused);
        // Paused by hand in the default mode. No flight ends here, so EndGameMode has to leave it
        // as it is.
        level.energyController.paused = true;
        level.EndGameMode(0);
        Assert.True(level.energyController.paused);
        // The skill comes from an asset, which would otherwise keep the infinity.
        firstPerson.Elapsed = 0;
    }

    [Fact]
    public void Who_takes_off_while_the_road_turns_runs_on_after_his_flight()
    {
        using TestRoad road = new();
        LevelController level = road.Level;
        MainCharacterController character = level.MainCharacterController;
        // During the turn he has no control, and with that he takes off.
        character.BasicRunner.ControlState = ControlFlags.NoControl;
        level.RotatingWithJunction = true;
        level.InitializeState = 9000;
        level.ChangeGameMode(GameMode.SuperHero, 0);
        // The turn is over before he lands. Were the control from before take-off simply put back,
        // he would stay without any.
        level.RotatingWithJunction = false;
        character.Continue();
        level.EndGameMode(0);
        Assert.Equal(ControlFlags.FullControl, character.BasicRunner.ControlState);
    }

    [Fact]
    public void A_bonus_level_goes_and_gives_its_coins_back()
    {
        using TestRoad road = new();
        LevelController level = road.Level;
        // Gets a single item, so one free item at the end means that the coin came back.
        ObjectPool pool = new(ResLoad.GetLaneObject(TestRoad.Here, LaneObjectType.Collectable_Coin, false, 0), "coins", 1);
        pool.AddItemToPool(deactivate: true);
        level.DictObjectPools[LaneObjectType.Collectable_Coin] = pool;
        level.CoinMaterial = pool.Prefab!.Child(0).Get<MeshRenderer>()!.SharedMaterial;
        Block block = new Node("Bonus", level.BonusLevel).Add<Block>();
        // A plain node without a Block, which has to go as well.
        _ = new Node("Sign", level.BonusLevel);
        PoolItemHandle coin = pool.Take(activate: true);
        coin.GetItem()!.Node.Get<LaneObject>()!.MyPoolItem = coin.GetItem();
        block.ExtraCollectables = [coin];
        // Away from zero, so that the reset can be seen.
        level.BonusLevel.Position = new Vector3(0, 30, 0);
        level.ClearBonusLevel();
        // The children are counted only after a frame, which lets their removal take place.
        road.Host.Frame();
        Assert.Equal((0, 1, Vector3.Zero, false),
            (level.BonusLevel.ChildCount, pool.FreeItemCount, level.BonusLevel.Position, level.BonusLevel.Active));
    }
}
