namespace Engine;

/// <summary>The callbacks that a component class overrides; the others cost nothing.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    Start = 1,
    Frame = 2,
    Late = 4,
    Gui = 8,
    Overlay = 16,
    BeforeCull = 32,
    BeforeRender = 64,
    AfterRender = 128,
}
