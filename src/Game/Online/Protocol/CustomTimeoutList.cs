namespace Game;

/// <summary>The requests that wait for the server's answer, and for how long they still may.</summary>
public sealed class CustomTimeoutList
{
    // The network's threads restart time-outs.
    private readonly Lock guard = new();
    private readonly List<CustomTimeout> timeouts = new(2);

    /// <summary>How often the server's configurations were too late since they last came.</summary>
    public int requestClientConfigsDisconnections { get; set; }

    public void addTimeout(float seconds, LoginStep reason)
    {
        if (reason is <= LoginStep.None or >= LoginStep.MAX || seconds <= 0) return;
        lock (guard) timeouts.Add(new CustomTimeout(seconds, reason));
    }

    public void removeTimeouts(LoginStep reason)
    {
        lock (guard) timeouts.RemoveAll(timeout => timeout.reason == reason);
    }

    /// <summary>From any thread: the answer is on its way.</summary>
    public void restartTimeouts(LoginStep reason)
    {
        lock (guard)
            foreach (CustomTimeout timeout in timeouts)
                if (timeout.reason == reason) timeout.timeLeft = timeout.originalTime;
    }

    /// <summary>Answers whether the time of any request has run out.</summary>
    public bool updateTimeouts(float dt)
    {
        bool expired = false;
        lock (guard)
            for (int i = timeouts.Count - 1; i >= 0; i--)
            {
                CustomTimeout timeout = timeouts[i];
                timeout.timeLeft -= dt;
                if (timeout.timeLeft > 0) continue;
                timeouts.RemoveAt(i);
                if (timeout.reason == LoginStep.RequestClientConfigs) requestClientConfigsDisconnections++;
                expired = true;
            }
        return expired;
    }

    public void clearTimeouts()
    {
        lock (guard) timeouts.Clear();
    }

    private sealed class CustomTimeout(float seconds, LoginStep reason)
    {
        public readonly float originalTime = seconds;
        public readonly LoginStep reason = reason;
        public float timeLeft = seconds;
    }
}
