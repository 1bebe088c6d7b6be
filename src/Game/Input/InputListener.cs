namespace Varnel.Input;

/// <summary>Turns a click on its node into a call.</summary>
public partial class InputListener : Component
{
    /// <summary>The event handler's node when none is set.</summary>
    public Node? target;
    /// <summary>Handed over in place of the listener's own node.</summary>
    public Node? replaceTarget;
    public string componentName = "EventHandler";
    public string methodName = "eventReceivedTarget";
    public string arg1 = "";
    public ID arg2;
    public bool muteClickAudio;

    public void SetArgs(string arg1, ID arg2) => (this.arg1, this.arg2) = (arg1, arg2);
    public void SetArg1(string arg1) => this.arg1 = arg1;
    public void SetArg2(ID arg2) => this.arg2 = arg2;
}
