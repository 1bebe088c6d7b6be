namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>What a key stands for when a swipe is asked for.</summary>
    private const float KeySwipe = 1000;

    public SwipeType lastSwipeType { get; set; }
    /// <summary>The active controller has taken a hold that has not ended.</summary>
    internal bool holdInProgress { get; set; }
    /// <summary>Whether Space was down when it counted last.</summary>
    private bool keyHolds;

    public SwipeType HandleSwipeInput(float x, float y)
    {
        GameLog.Write(this, GameLogLevel.DInputs, $"swipe X {x} Y {y}");
        SwipeType swipe = MathF.Abs(x) >= MathF.Abs(y) ? x > 0 ? SwipeType.Right : SwipeType.Left
            : y > 0 ? SwipeType.Up : SwipeType.Down;
        Carry(swipe, MathF.Max(MathF.Abs(x), MathF.Abs(y)));
        if (swipe == SwipeType.Down && holdInProgress) HandleTapEnd();
        return swipe;
    }

    private void Carry(SwipeType swipe, float length)
    {
        switch (swipe)
        {
            case SwipeType.Right: ActiveController.MoveRight(length); break;
            case SwipeType.Left: ActiveController.MoveLeft(length); break;
            case SwipeType.Up: ActiveController.Jump(length); break;
            case SwipeType.Down: ActiveController.Slide(length); break;
        }
        lastSwipeType = swipe;
    }

    /// <summary>Does nothing: a touch counts when it moves, stays or ends.</summary>
    public void HandleTapStart() { }

    public bool HandleHold()
    {
        if (holdInProgress) return false;
        return holdInProgress = ActiveController.Hold();
    }

    public void HandleTapEnd()
    {
        holdInProgress = false;
        ActiveController.Release();
    }

    public void CheckKeyboardInput()
    {
        if (Engine.Input.Down(Key.Right)) Carry(SwipeType.Right, KeySwipe);
        if (Engine.Input.Down(Key.Left)) Carry(SwipeType.Left, KeySwipe);
        if (Engine.Input.Down(Key.Up)) Carry(SwipeType.Up, KeySwipe);
        if (Engine.Input.Down(Key.Down)) Carry(SwipeType.Down, KeySwipe);
        CheckHoldOfKey(Engine.Input.Held(Key.Space));
        // The rest is for who works on the game.
        if (DebugWindow.instance.Live() is not { showGUI: true }) return;
        for (int step = 0; step < 5; step++)
            if (Engine.Input.Up(Key.D1 + step)) SetSpeed(step);
    }

    /// <summary>
    /// The cape opens only beyond the top of a jump: like a finger, a key that stays down goes on asking. Nobody glides off a ride.
    /// </summary>
    private void CheckHoldOfKey(bool held)
    {
        if (held && (!keyHolds || ActiveController == BasicRunner && !BasicRunner.GlideInProgress && !BasicRunner.IsRiding))
        {
            // The next jump may have been asked for already: it comes after the landing.
            bool jumpsAgain = BasicRunner.JumpRequestPending;
            ActiveController.Hold();
            BasicRunner.JumpRequestPending = jumpsAgain;
        }
        // The key may have gone up behind a panel.
        else if (keyHolds && !held) ActiveController.Release();
        keyHolds = held;
    }
}
