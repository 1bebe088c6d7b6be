/*
 * Draws entries that open panels, set the seed, enter the model preview, change how things look
 * and steer which sites and blocks come. What they act on may be absent, since the window also
 * works outside a run, so the methods look up the live object first and otherwise ignore the press
 * or leave out the control. Choices that belong to no other object stay in the DebugButton, as
 * Expanded, customInt, customData or Input. EnterModelPreview and SwapShader each change things
 * that a second press of the same button puts back.
 */
namespace Game;

// Entries that act on the road, and on what is to be seen.
public sealed partial class DebugWindow
{
    private const float FoldedRow = rowHeight + 5;

    private void customGUI_OpenPanel(DebugButton button)
    {
        if (Button(0, 150, "Open panel")) button.Expanded = !button.Expanded;
        float y = 0;
        if (button.Expanded)
            for (PanelId panel = PanelId.UiCanvas_Home; panel <= PanelId.UiCanvas_AgeGate; panel++)
            {
                // Moves down before drawing, so the first panel stands below the entry's own
                // button. Three panels would end at 105, and the entry would be 135 high.
                y += FoldedRow;
                // The button is drawn before the run is checked: a panel of a run stays visible in
                // the list, but pressing it without a ready level does nothing.
                if (Button(40, 200, panel.ToString(), y)
                    && (!ShowsRun(panel) || LevelController.instance.Live() is { InitializeDone: true }))
                    EventHandler.instance.Live()?.EventReceivedTarget(ID.Event_OpenPanel, ByteOrderUtil.IntToText((int)panel), Node);
            }
        advanceLayout(240, y + rowHeight);
    }

    /// <summary>Whether the panel belongs to a run. Without one it has nothing to show, and nothing that leads on.</summary>
    private static bool ShowsRun(PanelId panel) => panel is PanelId.UiCanvas_GamePlay or PanelId.UiCanvas_PauseMenu
        or PanelId.UiCanvas_ContinueRun or PanelId.UiCanvas_GameOver or PanelId.UiCanvas_MissionTargetReched
        or PanelId.UiCanvas_MissionCompleted;

    private void customGUI_Seed(DebugButton button)
    {
        if (Main.instance.Live() is not { } main) return;
        Label(0, 80, "Seed");
        button.Input = Field(50, 200, button.Input ?? main.LevelGenerationSeed.ToString(CultureInfo.InvariantCulture));
        // An empty field leaves the seed alone, so it can be cleared before typing. Text that is
        // no whole number from 0 to 4294967295, such as "-5", gives 0.
        if (button.Input.Length > 0)
            main.LevelGenerationSeed =
                uint.TryParse(button.Input, NumberStyles.None, CultureInfo.InvariantCulture, out uint seed) ? seed : 0;
        advanceLayout(255, rowHeight);
    }

    private void customGUI_ModelPreview(DebugButton button)
    {
        if (Main.instance.Live() is not { } main) return;
        // The start and each way have to come to their ends: they need the cameras.
        if (Button(0, 150, button.text) && !main.menuIsLoading && LoadingBase.instance == null)
        {
            // Expanded remembers that the preview is open, so the same button leads in and out
            // again.
            button.Expanded = !button.Expanded;
            if (button.Expanded) EnterModelPreview(main);
            else
            {
                // EnterModelPreview has switched the cameras off, and the menu needs them again.
                if (CameraController.instance.Live() is { } cameras) cameras.Node.Active = true;
                main.loadMenu("", GameState.MainMenu);
            }
        }
        advanceLayout(155, rowHeight);
    }

    private void EnterModelPreview(Main main)
    {
        // Stops a level that is still being initialized, which would otherwise go on building
        // during the preview.
        if (LevelController.instance.Live() is { } level) Routines.Shared.Kill(level.InitializeRoutineHandle);
        main.SetGameState(GameState.ModelPreview);
        GUIPanels.instance.Live()?.CloseAllGUIPanels(PanelId.None, immediate: false);
        if (UIController.instance.Live() is { } bar)
        {
            bar.EnableDisableResources(false);
            bar.SetGameplayItemsVisibility(false);
            bar.SettingsButton.Node.Active = false;
        }
        ResLoadBase.LoadBundledScene("ModelPreview");
        // The preview's scene has a camera of its own, which its controller makes the active one.
        if (CameraController.instance.Live() is { } cameras) cameras.Node.Active = false;
        showGUI = false;
    }

    private static void onClick_ParticleEffects(DebugButton button)
    {
        if (Settings.Features.Live() is { } features) features.DisableParticleEffects = !features.DisableParticleEffects;
    }

    /// <summary>
    /// The setting says what is disabled, so the label turns it round. Without settings it reads
    /// "on".
    /// </summary>
    private static void updateText_ParticleEffects(DebugButton button) =>
        button.text = "Particle effects " + OnOff(Settings.Features.Live()?.DisableParticleEffects != true);

    private static void onClick_IgnoreCollectables(DebugButton button)
    {
        if (Settings.Features.Live() is { } features) features.IgnoreCollectables = !features.IgnoreCollectables;
    }

    private static void updateText_IgnoreCollectables(DebugButton button) =>
        button.text = "Ignore collectables " + OnOff(Settings.Features.Live()?.IgnoreCollectables == true);

    /// <summary>Draws the runner, and nobody else, with a shader as plain as can be.</summary>
    private void customGUI_DebugShader(DebugButton button)
    {
        float x = 0;
        // Without a runner the first button is left out and the second moves to the left edge.
        if (LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>().Live() is { } runner)
        {
            bool custom = button.customData is not null;
            if (Button(0, 170, "Main char shader" + (custom ? " custom" : " regular"))) SwapShader(button, runner);
            x = 175;
        }
        if (Button(x, 80, "toggle ui") && UIController.instance.Live() is { } bar)
        {
            button.Expanded = !button.Expanded;
            bar.Node.Active = !button.Expanded;
        }
        advanceLayout(x, rowHeight);
    }

    private static void SwapShader(DebugButton button, MainCharacterController runner)
    {
        List<BodyRenderer> bodies = [];
        runner.Visuals.GetAllBelow(bodies, inactive: true);
        // Kept materials mean that the plain shader is on. They go back by position, in the order
        // in which GetAllBelow lists the bodies.
        if (button.customData is Material?[] kept)
        {
            // The runner may be another one by now.
            for (int i = 0; i < bodies.Count && i < kept.Length; i++) bodies[i].SharedMaterial = kept[i];
            button.customData = null;
            return;
        }
        // Has to happen before the loop below replaces the materials, as this is the only record
        // of them.
        button.customData = bodies.Select(static body => body.SharedMaterial).ToArray();
        Shader? plain = ResLoadBase.LoadBundleAsset<Shader>("Shaders/VertexLit", ".shader", bundleIndex: 0);
        foreach (BodyRenderer body in bodies) body.SharedMaterial = plain == null ? null : new Material(plain);
    }

    private void customGUI_SiteRestrictions(DebugButton button)
    {
        int mask = (int)button.customData!;
        if (Button(0, 120, "site restrictions")) button.Expanded = !button.Expanded;
        // Takes the highest bit that is set: a mask of 10, with bits 1 and 3, gives 3. An empty
        // mask gives 0, because Log2 of 0 is 0 here.
        if (Button(125, 120, "set starting site")) button.customInt = Math.Max(BitOperations.Log2((uint)mask), 0);
        float y = 5;
        if (button.Expanded)
            for (Site site = Site.None + 1; site < Site.COUNT; site++)
            {
                y += rowHeight;
                int bit = Tools.intToFlag((int)site);
                // The star marks the chosen starting site. Toggle returns the state after this
                // pass, so the mask is put together again each time, pressed or not.
                bool on = Gui.Toggle(At(Indent, 300, y), Tools.flagCheck(mask, bit), (button.customInt == (int)site ? "*" : "") + site);
                mask = on ? LayerIds.WithIntFlags(mask, bit) : LayerIds.WithoutIntFlags(mask, bit);
            }
        button.customData = mask;
        advanceLayout(300, button.Expanded ? y + rowHeight : rowHeight);
    }

    private void customGUI_StartOffset(DebugButton button)
    {
        Label(0, 120, ButtonText_StartOffset);
        // Shows 0 until a number has been typed. Text that cannot be read keeps the last offset,
        // which the field then shows again.
        if (TryReadInt(Field(125, 80, ByteOrderUtil.IntToText(button.customData as int? ?? 0)), out int offset)) button.customData = offset;
        advanceLayout(200, rowHeight);
    }

    private void customGUI_SpawnStuntBlock(DebugButton button)
    {
        Label(0, 130, "Spawn stunt block");
        // The level has to have reached the step at which its blocks are queued, and needs a
        // current site to take the block from.
        if (Button(135, 80, "random") && LevelController.instance.Live() is { InitializeState: >= StartStep.BlocksQueued } level
            && level.CurrentSiteTemplate.Live() is { } site)
            level.SpawnStuntBlock(site, -1, MovementDirection.Forward);
        advanceLayout(220, rowHeight);
    }
}
