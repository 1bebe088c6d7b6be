namespace Bezier;

public sealed class MovementSettings
{
    public MovementPattern? MovementPattern;
    public MovementStyleType MovementStyle;
    /// <summary>Units of the way a second; with jumps at constant speed on average, rests included.</summary>
    public float MovementSpeed = 1;
    public float JumpSpeed = 2;
    /// <summary>What 1 in the jump's curve means.</summary>
    public float JumpHeight = 10;
    /// <summary>The length of a free jump, along the pattern.</summary>
    public float JumpDistance = 1;
    /// <summary>Seconds of rest after each jump.</summary>
    public float JumpInterval = 1;
}

public enum MovementStyleType { None, ConstantSpeed, ConstantSpeedJumping, FreeJumping }
