/*
 * Stands in for a player: in each frame Read looks whether a run is on, lets the timers go on and,
 * when the next action is due, strikes a key or touches the screen. BeginPart runs at each change
 * between run and menu and prepares the site and the saved progress. In a run KeepAlive refills
 * the power for a while; in a menu that lasts too long StartRun begins a run. Choices are drawn
 * from one seeded generator, so a draw that is added or left out changes all later ones.
 */
using Game;
using Varnel.Base;
using Varnel.Input;
using EventHandler = Game.EventHandler;

namespace Bench;

/// <summary>Presses arrow keys in a run and buttons everywhere else, as a seed says. He comes to all places and ends no run soon.</summary>
internal sealed class RandomPlayer(int seed) : IInputDevice
{
    private const float LongestMenu = 25;
    /// <summary>
    /// Repeated keys are weights: left and right come three times in ten each, up and down twice.
    /// </summary>
    private static readonly Key[] Moves = [Key.Up, Key.Up, Key.Down, Key.Down, Key.Left, Key.Left, Key.Left, Key.Right, Key.Right, Key.Right];

    private readonly Random chance = new(seed);
    private readonly List<Graphic> graphics = [];
    private readonly List<Vector2> buttons = [];
    private Site[] sites = [];
    /// <summary>
    /// Seconds: until the next action, until the button is let go, spent in the menu, and left of
    /// the protection.
    /// </summary>
    private float next, press, inMenu, safe;
    private bool isRunning;

    public int Runs { get; private set; }

    public void Read(InputState state)
    {
        float frame = Leaps.Frame;
        // A touch sets 0.06 s, so the button stays down for three more frames after its own.
        state.Buttons[0] = (press -= frame) > 0;
        LevelController? level = LevelController.instance.Live();
        bool runs = level != null && level.InitializeDone && !Main.instance!.menuIsLoading;
        if (runs != isRunning) BeginPart(runs);
        if (runs) KeepAlive(level!, frame);
        else if ((inMenu += frame) > LongestMenu) StartRun();
        // The timer is lowered even while something loads, so an action may follow as soon as
        // loading ends.
        if ((next -= frame) > 0 || Scenes.First<Loading>() != null) return;
        // A lesson may wait for a touch.
        if (runs && InputActions.instance!.ReachesRun && (Time.Scale > 0 || chance.Next(3) > 0))
        {
            Strike(state, chance.Next(400) == 0 ? Key.Escape : Moves[chance.Next(Moves.Length)]);
            // Many faults lie in a second key that comes right behind the first.
            next = chance.Next(4) == 0 ? 0.07f * chance.NextSingle() : 0.1f + 0.7f * chance.NextSingle();
        }
        else
        {
            if (chance.Next(20) == 0) Strike(state, Key.Escape);
            else Touch(state);
            next = 0.15f + 1.5f * chance.NextSingle();
        }
    }

    private static void Strike(InputState state, Key key) => state.Pressed[(int)key] = true;

    private void BeginPart(bool runs)
    {
        isRunning = runs;
        inMenu = 0;
        if (runs)
        {
            Runs++;
            // Protects him for 20 to 100 seconds.
            safe = 20 + 80 * chance.NextSingle();
        }
        if (seed % 2 == 0) KnowAll();
        if (sites.Length == 0 && ResLoad.instance != null)
            sites = [.. ResLoad.instance.SiteTemplates.Where(static site => site != null).Select(static site => site!.site)];
        // Runs grows only when a run begins, so the choice moves on by one site per run and stays
        // the same in the menu between.
        if (sites.Length > 0) Main.RunSite = sites[(seed + Runs) % sites.Length];
    }

    /// <summary>Every other player has had all lessons. He has come some way, to another mission than the rest.</summary>
    private void KnowAll()
    {
        if (DataHandler.instance.Live()?.userData is not { } data) return;
        data.setFlag(SaveFlagId.FirstCollisionDone, true);
        data.setFlag(SaveFlagId.StuntTutorialDone, true);
        // Gives 2 to 29 missions, for seed 12 for example 14, and never lowers what he has already
        // reached.
        data.setInt(SaveItemId.MissionsCompletedCount, Math.Max(2 + seed % 28, data.getInt(SaveItemId.MissionsCompletedCount)));
        data.setInt(SaveItemId.Coins, 50_000);
        data.setInt(SaveItemId.Mission_Energy, 5);
    }

    /// <summary>The player is hit as often as others, but for a while it costs him nothing.</summary>
    private void KeepAlive(LevelController level, float frame)
    {
        level.unlockedSitesFlag = SiteMask.Any;
        // Once the time is up the power is no longer refilled, so hits can end the run.
        if ((safe -= frame) > 0 && level.MainCharacterController.State == PlayerState.Alive)
            level.energyController.SetEnergyValue(EnergyType.Power, LaneObject.General.MaxPower);
    }

    private void StartRun()
    {
        // A missing Main also counts as loading. Until the start is possible inMenu stays above
        // its limit, so each frame tries again.
        if (Main.instance.Live()?.menuIsLoading != false || MainMenuCamera.instance == null) return;
        inMenu = 0;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)(chance.Next(2) == 0 ? PlayMode.mission : PlayMode.free_run)));
    }

    private void Touch(InputState state)
    {
        graphics.Clear();
        buttons.Clear();
        InterfaceTurns.Current.AddFrontToBack(graphics);
        foreach (Graphic graphic in graphics)
            if (graphic.TakesTouches && (graphic.Node.Get<InputListener>() != null || graphic.Node.Get<PressControl>() != null)
                && Shown.PixelsOf(graphic) is { } place && Shown.Picture.Contains(place.Center)) buttons.Add(place.Center);
        // One touch in ten, and each one when no button is found, goes to a random point of the
        // screen.
        state.MousePosition = buttons.Count > 0 && chance.Next(10) > 0 ? buttons[chance.Next(buttons.Count)]
            : new Vector2(Screen.Width * chance.NextSingle(), Screen.Height * chance.NextSingle());
        state.Clicked = state.Buttons[0] = true;
        press = 0.06f;
    }
}
