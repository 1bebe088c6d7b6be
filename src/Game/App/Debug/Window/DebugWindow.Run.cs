/*
 * Acts on the present run: shows the touches, changes the speed, kills or protects the runner,
 * starts power-ups and moves him along the track. The customGUI methods draw their buttons first
 * and look for a live level, runner or player before they act, so a press without one does
 * nothing. Power-ups take two ways: SuperHero places a collectable ahead of the player through
 * PutLaunchPad, and the others start at once through StartPowerUp. Both ways end by calling
 * HideUnlessMinimized if they get that far.
 */
using System.Text;

namespace Game;

// Entries that act on the runner and his speed.
public sealed partial class DebugWindow
{
    private static readonly Vector3 DistanceToLaunchPad = new(0, 0, 40);

    private readonly StringBuilder touchTextBuilder = new(50);

    /// <summary>
    /// Rebuilds the text and the height of the button from the drag list. Without a live
    /// InputHandler both keep their last values.
    /// </summary>
    private void updateText_touches(DebugButton button)
    {
        if (InputHandler.instance.Live() is not { } input) return;
        touchTextBuilder.Append("touches ").Append(ByteOrderUtil.IntToText(input.dragList.numTouches));
        // The heading takes the first row and each listed touch one more, so two touches make the
        // button three rows high. Records with the bad finger id take none.
        int rows = 1;
        foreach (SwipeTouchRecord touch in input.dragList.dragList)
        {
            if (touch.touchId == TouchStateTable.badFingerId) continue;
            rows++;
            string target = touch.target == null ? "" : touch.target.Name;
            // This decides the last words of the row: a press on the canvas reads "Canvas" with
            // the target's name if there is one, any other press reads the name alone, or "null"
            // without a target.
            bool onCanvas = touch.HasFlag(TouchRecord.Flag_PressingGraphicsComponentBegan);
            touchTextBuilder.Append(CultureInfo.InvariantCulture, $"\n  {touch.touchId} {touch.currentPhase} ")
                .Append(CultureInfo.InvariantCulture, $"{touch.currentPos.X},{touch.currentPos.Y} ")
                .Append(onCanvas ? target.Length > 0 ? "Canvas " + target : "Canvas" : target.Length > 0 ? target : "null")
                .Append(touch.HasFlag(TouchRecord.Flag_UsedOnGesture) ? " gesture" : "");
        }
        button.size = new Vector2(400, rowHeight * rows);
        button.text = TextUtil.TakeText(touchTextBuilder);
    }

    private void customGUI_RunSpeed(DebugButton button)
    {
        if (Main.instance == null) return;
        // Read once before the buttons, so a press shows in the label only with the next call. The
        // label counts from 1 while the step counts from 0, and "-" stops at step 0.
        int step = GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount);
        LevelController? level = LevelController.instance.Live();
        MainCharacterController? runner = level == null ? null : level.MainCharacterController;
        Label(0, 80, "RunSpeed " + ByteOrderUtil.IntToText(step + 1));
        if (Button(85, 40, "-") && runner != null && step > 0) runner.SetSpeed(step - 1);
        if (Button(130, 40, "+") && runner != null)
        {
            runner.IncreaseSpeed(false);
            // The statistic is read again because IncreaseSpeed may have changed it. The level
            // cannot be null here, since a runner was found through it.
            level!.BlockGenSpeedIncrease = (byte)(GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) + 1);
        }
        AudioSystem? audio = AudioSystem.instance.Live();
        bool follows = audio != null && audio.adjustPitchByTimeScale;
        if (Button(175, 125, "SFX timeScale " + (follows ? "ON" : "OFF")) && audio != null)
        {
            audio.adjustPitchByTimeScale = !follows;
            // follows still holds the old state: turning the switch off puts the pitch back to 1,
            // and turning it on applies the present time scale at once instead of waiting for the
            // next change.
            audio.AdjustPitchForAllSources(follows ? 1 : Time.Scale);
        }
        advanceLayout(220, rowHeight);
    }

    private void customGUI_Immortal(DebugButton button)
    {
        if (Settings.Features.Live() is not { } features) return;
        if (Button(0, 100, features.Immortal ? "Immortal on!" : "Immortal off")) features.Immortal = !features.Immortal;
        // Who cannot die would only stand still.
        if (Button(105, 50, "die") && !features.Immortal && LevelController.instance.Live() is { InitializeDone: true } level) Kill(level);
        if (Button(160, 100, features.AutoResumeRun ? "Resume on!" : "Resume off")) features.AutoResumeRun = !features.AutoResumeRun;
        advanceLayout(265, rowHeight);
    }

    /// <summary>
    /// Needs a level that has finished initializing. Power goes below zero and the reason is
    /// written before the collision check, so that the check finds both in place.
    /// </summary>
    private static void Kill(LevelController level)
    {
        level.energyController.SetEnergyValue(EnergyType.Power, -1);
        level.reasonOfDeath = "debugWindow";
        level.reasonOfDeathOffset = Vector3.Zero;
        level.MainCharacterController.ActiveController.CheckCollisionEnergyDeath();
    }

    private void customGUI_PowerUp(DebugButton button)
    {
        if (Button(0, 150, button.text)) button.Expanded = !button.Expanded;
        float y = 0;
        // Goes through the values between None and MAX, both left out, so the kinds must follow
        // each other without gaps.
        if (button.Expanded)
            for (SkillType kind = SkillType.None + 1; kind < SkillType.MAX; kind++)
            {
                y += rowHeight + 5;
                // Both buttons are drawn before either result is used, so a press on the first
                // does not make the second vanish. SuperHero has no endless form and gets only
                // one.
                bool once = Button(40, 200, kind.ToString(), y), endless = kind != SkillType.SuperHero && Button(245, 30, "inf", y);
                if (!once && !endless || LevelController.instance.Live() is not { InitializeDone: true } level) continue;
                if (kind == SkillType.SuperHero) PutLaunchPad(level);
                else StartPowerUp(kind, endless);
            }
        advanceLayout(240, y + rowHeight);
    }

    /// <summary>
    /// Puts the collectable 40 units ahead of the player, so from z = 100 it lands at 140, in the
    /// block that covers this place. Without a block there nothing is placed, but the window is
    /// still hidden; without a template or a player the method returns before that.
    /// </summary>
    private void PutLaunchPad(LevelController level)
    {
        Node? template = ResLoadBase.LoadBundleAsset<Node>("Prefabs/LaneObjects/Collectables/Collectable_SuperHero/01",
            ".prefab", bundleIndex: 0);
        if (template == null || LayerIds.PlayerTransform.Live() is not { } player) return;
        Vector3 place = player.Position + DistanceToLaunchPad;
        if (level.GetBlockFromPositionZ(place.Z, alternativeRoutes: false).Live() is { } block)
        {
            // The copy is hung into the block, and its position is set afterwards because the
            // place was worked out from the player and not from the block.
            Node pad = template.Copy(block.MyTransform);
            (pad.Position, pad.Rotation) = (place, Quaternion.Identity);
            pad.GetBelow<Collectable>(inactive: true)!.debugSpawned = true;
            LaneObject thing = pad.GetBelow<LaneObject>(inactive: true)!;
            thing.Enabled = false;
            thing.isExtraCollectable = 4;
        }
        HideUnlessMinimized();
    }

    /// <summary>An endless power-up runs until it is asked for again, and then for its usual time.</summary>
    private void StartPowerUp(SkillType kind, bool endless)
    {
        // The item is found by name alone: the kind's name after "Skill_" must match a GlobalType,
        // whatever the case of its letters. A kind without a match is passed over silently.
        if (!Enum.TryParse("Skill_" + kind, ignoreCase: true, out GlobalType item)) return;
        GameLog.Write(this, GameLogLevel.DLevel2, "OnClick_ExecuteSkill " + item);
        if (ResLoad.instance.Live()?.FindItemAsset(item).Live() is not { } asset) return;
        Collectable.ExecuteItemAssetSkills(asset);
        // Adding time to negative infinity leaves it as it is, so the skill never reaches its end.
        // If it is already there, it goes to 0 and runs out normally. Only the first skill of the
        // first group is changed, and an asset without one is left alone.
        if (endless && asset.SkillGroups is [{ Skills: [GameSkill skill, ..] }, ..])
            skill.Elapsed = float.IsNegativeInfinity(skill.Elapsed) ? 0 : float.NegativeInfinity;
        HideUnlessMinimized();
    }

    private void customGUI_Warp(DebugButton button)
    {
        Label(0, 50, "Warp");
        if (Button(50, 100, "forward")) Warp(1);
        if (Button(155, 100, "back")) Warp(-1);
        advanceLayout(255, rowHeight);
    }

    private static void Warp(int direction)
    {
        // The step grows with the time scale: 15 at scale 1, 7.5 at 0.5. The lower limit of 1 lets
        // the buttons still move the player while time stands still.
        if (LayerIds.PlayerTransform.Live() is { } player)
            player.Position += new Vector3(0, 0, direction * MathF.Max(1, Time.Scale * 15));
    }

    /// <summary>Has no effect: nothing reads this switch yet.</summary>
    private void customGUI_FastNotifications(DebugButton button)
    {
        if (Button(0, 200, button.text + (button.Expanded ? " On" : " Off"))) button.Expanded = !button.Expanded;
        advanceLayout(205, rowHeight);
    }
}
