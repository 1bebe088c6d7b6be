/*
 * Carries text messages from any thread to the components of a named node. Post only queues them;
 * DeliverMessages later takes them out in order and Deliver looks up the node and calls the method
 * on its components.
 */
using System.Collections.Concurrent;

namespace Engine;

internal sealed partial class World
{
    private readonly ConcurrentQueue<(string Node, string Method, string Text)> messages = new();

    /// <summary>May be called from any thread.</summary>
    public void Post(string node, string method, string text) => messages.Enqueue((node, method, text));

    /// <summary>Delivers what has come until now; answers to it wait for the next frame.</summary>
    public void DeliverMessages()
    {
        // The count is taken once, so a message posted during delivery stays queued and cannot
        // keep this loop running.
        for (int left = messages.Count; left > 0 && messages.TryDequeue(out (string Node, string Method, string Text) message); left--)
            Deliver(message.Node, message.Method, message.Text);
    }

    private static void Deliver(string name, string method, string text)
    {
        bool taken = false;
        if (Scenes.Find(name) is { } node)
            foreach (Component component in node.Components.ToArray())
            {
                if (component.IsRemoved) continue;
                try
                {
                    // The call without the text is tried only when the one with it is not Done.
                    taken |= Calls.Invoke(component, method, text) == CallResult.Done || Calls.Invoke(component, method) == CallResult.Done;
                }
                catch (Exception e)
                {
                    // A method that threw was still found, so no warning follows.
                    taken = true;
                    Faults.Report(e, component, method);
                }
            }
        if (!taken) Log.Warn("Nobody takes the message " + method + " to " + name + ".");
    }
}
