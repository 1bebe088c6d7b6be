using System.Reflection;

namespace Game;

/// <summary>Gives a slider's value to any method of the scene, for trying values out. Names say which.</summary>
public sealed class SliderValueHandler : Component
{
    /// <summary>The name of a node that is there before this component.</summary>
    public string target = "";
    public string componentName = "";
    public string methodName = "";
    public Slider slider = null!;
    /// <summary>Shows the value.</summary>
    public UiText sliderText = null!;

    public Node? targetObject { get; private set; }
    public MethodInfo? targetMethod { get; private set; }
    public string valueText { get; private set; } = "";

    protected override void OnCreate() => targetObject = Scenes.Find(target);

    public void SliderValueChanged()
    {
        if (targetObject == null) return;
        Component? component = targetObject.Get(componentName);
        if (component == null || Calls.Find(component, methodName, out MethodInfo? method) != CallResult.Done) return;
        targetMethod = method!;
        // Written as people write numbers where the program runs.
        string text = slider.Value.ToString(App.Culture);
        object?[] arguments = [.. targetMethod.GetParameters().Select(parameter => Argument(parameter.ParameterType, text))];
        targetMethod.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        valueText = sliderText.Text = text;
    }

    /// <summary>A whole number gets 0 from a fraction.</summary>
    private static object? Argument(Type type, string text)
    {
        if (type == typeof(int)) return int.TryParse(text, App.Culture, out int whole) ? whole : 0;
        if (type == typeof(float)) return float.TryParse(text, App.Culture, out float number) ? number : 0f;
        return null;
    }
}
