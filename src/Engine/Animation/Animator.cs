namespace Engine;

/// <summary>Runs a controller and writes what its clips say to the nodes below.</summary>
public sealed class Animator : Component
{
    public static int Id(string name) => NameId.Of(name);

    public Controller? Controller { get; set; }
    public bool Unscaled { get; set; }

    /// <summary>Keeps state and parameters while the node is switched off.</summary>
    public bool KeepState { get; set; }

    public IReadOnlyList<Parameter> Parameters => throw new NotImplementedException();

    public void SetTrigger(int id) => throw new NotImplementedException();
    public void ResetTrigger(int id) => throw new NotImplementedException();
    public void SetBool(int id, bool value) => throw new NotImplementedException();
    public bool GetBool(int id) => throw new NotImplementedException();
    public void SetInt(int id, int value) => throw new NotImplementedException();
    public int GetInt(int id) => throw new NotImplementedException();
    public void SetFloat(int id, float value) => throw new NotImplementedException();
    public float GetFloat(int id) => throw new NotImplementedException();

    public void SetTrigger(string name) => SetTrigger(Id(name));
    public void ResetTrigger(string name) => ResetTrigger(Id(name));
    public void SetBool(string name, bool value) => SetBool(Id(name), value);
    public bool GetBool(string name) => GetBool(Id(name));
    public void SetInt(string name, int value) => SetInt(Id(name), value);
    public void SetFloat(string name, float value) => SetFloat(Id(name), value);

    /// <summary>Goes to a state at once, without blending.</summary>
    public void Play(string state, int layer = 0, float normalizedTime = 0) => throw new NotImplementedException();
    public AnimatorState State(int layer = 0) => throw new NotImplementedException();

    /// <summary>Moves on by hand, also several times a frame.</summary>
    public void Advance(float seconds) => throw new NotImplementedException();
}
