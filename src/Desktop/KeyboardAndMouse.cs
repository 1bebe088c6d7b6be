/*
 * Fills an InputState from the window once a frame. Read takes the mouse first, then the keys
 * through a fixed table that translates the library's keys into the game's, then the typed text.
 * The queues of pressed keys and characters are emptied as they are read, so a second reader in
 * the same frame would find nothing. QuickClicks keeps its own memory of the left button between
 * calls.
 */
using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>The keyboard and mouse of the window.</summary>
internal sealed class KeyboardAndMouse : IInputDevice
{
    private static readonly (KeyboardKey Theirs, Key Ours)[] Keys = [.. Pairs()];

    private readonly StringBuilder typed = new();
    private readonly QuickClicks clicks = new();

    /// <summary>
    /// Held is rebuilt on each call, while Repeated and Pressed are only ever set here, not
    /// cleared.
    /// </summary>
    public void Read(InputState state)
    {
        ReadMouse(state);
        Array.Clear(state.Held);
        foreach ((KeyboardKey theirs, Key ours) in Keys)
        {
            // Several keys can share one of ours, so the states are joined: with a plain
            // assignment, a right Shift that is up would hide a left Shift that is down.
            state.Held[(int)ours] |= Raylib.IsKeyDown(theirs);
            state.Repeated[(int)ours] |= Raylib.IsKeyPressedRepeat(theirs);
        }
        // The queue also knows keys that went down and up since the last frame; asking for their state loses them.
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            if (Find((KeyboardKey)key) is var found and not Key.None) state.Pressed[(int)found] = true;
        state.Typed = ReadText();
    }

    private void ReadMouse(InputState state)
    {
        Vector2 window = new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        Rect shown = Screen.ShownIn(window);
        Vector2 mouse = Raylib.GetMousePosition();
        // The library counts y from the top, the game from the bottom. If a screen 960 wide fills
        // a window of 1920 by 1080, the mouse at (960, 270) becomes (960, 810) and then (480,
        // 405).
        state.MousePosition = (new Vector2(mouse.X, window.Y - mouse.Y) - shown.Min) * (Screen.Width / shown.Width);
        state.Wheel = Raylib.GetMouseWheelMove();
        state.Buttons[0] = Raylib.IsMouseButtonDown(MouseButton.Left);
        // Needs the state just read, and one call a frame, because it compares it with the
        // previous one.
        state.Clicked = clicks.Read(state.Buttons[0]);
        state.Buttons[1] = Raylib.IsMouseButtonDown(MouseButton.Right);
        state.Buttons[2] = Raylib.IsMouseButtonDown(MouseButton.Middle);
        // Converts the window's density to the game's own pixels: 540 rows shown on 1080 at a
        // scale of 1 give 48.
        Screen.Dpi = 96 * Raylib.GetWindowScaleDPI().Y * Screen.Height / shown.Height;
    }

    private string ReadText()
    {
        // A rune beyond the basic plane, such as an emoji, adds two chars.
        for (int rune = Raylib.GetCharPressed(); rune != 0; rune = Raylib.GetCharPressed()) typed.Append(new Rune(rune).ToString());
        if (typed.Length == 0) return "";
        string text = typed.ToString();
        typed.Clear();
        return text;
    }

    /// <summary>
    /// Gives None for a key that the table lacks, which Read then drops.
    /// </summary>
    private static Key Find(KeyboardKey key)
    {
        foreach ((KeyboardKey theirs, Key ours) in Keys)
            if (theirs == key) return ours;
        return Key.None;
    }

    /// <summary>
    /// The loops rely on letters, digits and function keys having consecutive values in both enums.
    /// </summary>
    private static IEnumerable<(KeyboardKey, Key)> Pairs()
    {
        for (int i = 0; i < 26; i++) yield return (KeyboardKey.A + i, Key.A + i);
        for (int i = 0; i < 10; i++) yield return (KeyboardKey.Zero + i, Key.D0 + i);
        for (int i = 0; i < 12; i++) yield return (KeyboardKey.F1 + i, Key.F1 + i);
        yield return (KeyboardKey.Left, Key.Left);
        yield return (KeyboardKey.Right, Key.Right);
        yield return (KeyboardKey.Up, Key.Up);
        yield return (KeyboardKey.Down, Key.Down);
        yield return (KeyboardKey.Space, Key.Space);
        yield return (KeyboardKey.Enter, Key.Enter);
        yield return (KeyboardKey.KpEnter, Key.Enter);
        yield return (KeyboardKey.Escape, Key.Escape);
        yield return (KeyboardKey.Tab, Key.Tab);
        yield return (KeyboardKey.Backspace, Key.Backspace);
        yield return (KeyboardKey.Delete, Key.Delete);
        yield return (KeyboardKey.Home, Key.Home);
        yield return (KeyboardKey.End, Key.End);
        yield return (KeyboardKey.PageUp, Key.PageUp);
        yield return (KeyboardKey.PageDown, Key.PageDown);
        yield return (KeyboardKey.LeftShift, Key.Shift);
        yield return (KeyboardKey.RightShift, Key.Shift);
        yield return (KeyboardKey.LeftControl, Key.Control);
        yield return (KeyboardKey.RightControl, Key.Control);
        yield return (KeyboardKey.LeftAlt, Key.Alt);
        yield return (KeyboardKey.RightAlt, Key.Alt);
        yield return (KeyboardKey.Minus, Key.Minus);
        yield return (KeyboardKey.Equal, Key.Plus);
        yield return (KeyboardKey.Comma, Key.Comma);
        yield return (KeyboardKey.Period, Key.Period);
        yield return (KeyboardKey.Slash, Key.Slash);
        yield return (KeyboardKey.Grave, Key.Backquote);
    }
}
