using System.Reflection;

namespace Varnel.Input;

/// <summary>Turns a click on its node into a call, usually into an action of the interface.</summary>
public class InputListener : Component, IPointerDown, IPointerUp, IPointerClick
{
    /// <summary>The node whose component is called; that of the event handler when none is set.</summary>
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

    /// <summary>Takes the press, so that the click comes here.</summary>
    public void OnPointerDown(PointerEvent e) { }

    public void OnPointerUp(PointerEvent e)
    {
        if (!muteClickAudio) AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.Click, force: false);
    }

    /// <summary>Of all that is clicked in one frame only the first acts.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (InputHandler.instance.Live() is InputHandler input)
        {
            if (input.inputUsedForFrame > 0) return;
            input.inputUsedForFrame++;
        }
        if ((target != null ? target : UsualTarget).Live() is not Node receiver) return;
        Component? component = receiver.Get(componentName);
        if (component == null || Calls.Find(component, methodName, out MethodInfo? method) != CallResult.Done)
        {
            Log.Error(Node.Path + ": " + receiver.Path + " has no " + componentName + " with one public method " + methodName + ".");
            return;
        }
        method!.Invoke(component, BindingFlags.DoNotWrapExceptions, null,
            Array.ConvertAll(method.GetParameters(), parameter => ArgumentFor(parameter.ParameterType)), null);
        e.Used = true;
    }

    private static Node? UsualTarget => ResLoad.instance.Live() is ResLoad loader ? loader.Node : Scenes.FindTag("Main");

    private object? ArgumentFor(Type type)
    {
        if (type == typeof(string)) return arg1;
        if (type == typeof(ID)) return arg2;
        if (type == typeof(Node)) return replaceTarget != null ? replaceTarget : Node;
        if (type == typeof(int)) return int.TryParse(arg1, NumberStyles.Integer, CultureInfo.InvariantCulture, out int whole) ? whole : 0;
        if (type == typeof(float))
            return float.TryParse(arg1, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : 0f;
        return null;
    }

    // Nothing in the game calls this yet.

    public void SetArg2(ID arg2) => this.arg2 = arg2;
}
