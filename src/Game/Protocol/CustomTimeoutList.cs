namespace Game;

/// <summary>The requests that wait for the server's answer, and for how long they still may.</summary>
public sealed partial class CustomTimeoutList
{
    /// <summary>How often the server's configurations were too late since they last came.</summary>
    public int requestClientConfigsDisconnections { get; set; }

    public void addTimeout(float seconds, LoginStep reason) => NotYet.Say();
    public void removeTimeouts(LoginStep reason) => NotYet.Say();
    /// <summary>Answers whether the time of any has run out.</summary>
    public bool updateTimeouts(float dt) => NotYet.Answer(false);
    public void clearTimeouts() => NotYet.Say();
}
