namespace Game;

/// <summary>A target and the picture that marks it, once it has one.</summary>
public struct InputEffectIcon
{
    public Node target;
    public Node? instance_inputeffectIcon;

    /// <summary>The type has no effect: there is only one.</summary>
    public InputEffectIcon(Node target, InputEffectIconType type) => this.target = target;

    public readonly void DestroyIcon() => instance_inputeffectIcon.Live()?.Remove();
}

public enum InputEffectIconType { NONE }
