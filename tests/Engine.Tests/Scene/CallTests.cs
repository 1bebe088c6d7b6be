/*
 * Checks how methods are found and called by name, directly through Calls and by way of queued
 * Messages. Base and Derived offer overloads, a hidden method and an override, and each method
 * notes in Got that it ran. The tests compare that note with the CallResult, or with the log for
 * messages, which are delivered during a frame of the host.
 */
using System.Reflection;

namespace Engine.Tests.Scene;

public sealed class CallTests
{
    private class Base : Component
    {
        public string Got = "";
        public void Level(int level) => Got = "int " + level;
        public void Jump() => Got = "jump";
        public void Either(int number) => Got = "int";
        public void Either(float number) => Got = "float";
        public virtual void Same() => Got = "base";
    }

    private sealed class Derived : Base
    {
        public new void Jump() => Got = "derived jump";
        public override void Same() => Got = "derived";
        public void Text(string? text) => Got = "text " + text;
    }

    /// <summary>
    /// A whole float such as 3f is converted for an int parameter, but an overload of the exact
    /// type wins. A null fits the string parameter and adds nothing to the text.
    /// </summary>
    [Theory]
    [InlineData("Level", 3, "int 3")]
    [InlineData("Level", 3f, "int 3")]
    [InlineData("Either", 1f, "float")]
    [InlineData("Either", 1, "int")]
    [InlineData("Text", "x", "text x")]
    [InlineData("Text", null, "text ")]
    public void The_method_whose_parameters_fit_is_called(string method, object? arg, string got)
    {
        using TestHost host = new();
        Derived component = new Node("a").Add<Derived>();
        Assert.Equal(CallResult.Done, Calls.Invoke(component, method, arg));
        Assert.Equal(got, component.Got);
    }

    [Fact]
    public void Absence_differs_from_ambiguity_and_a_hidden_method_is_neither()
    {
        using TestHost host = new();
        Derived component = new Node("a").Add<Derived>();
        Assert.Equal(CallResult.Missing, Calls.Invoke(component, "Level", "three"));
        Assert.Equal(CallResult.Missing, Calls.Invoke(component, "OnCreate"));
        // A double matches neither overload exactly and could be converted for both. Without an
        // argument, Find cannot choose between them either.
        Assert.Equal(CallResult.Ambiguous, Calls.Invoke(component, "Either", 1.0));
        Assert.Equal(CallResult.Ambiguous, Calls.Find(component, "Either", out _));
        Assert.Equal(CallResult.Missing, Calls.Find(component, "Nothing", out _));
        // An override and the method it overrides count as one, so the search is not ambiguous.
        Assert.Equal(CallResult.Done, Calls.Find(component, "Same", out MethodInfo? same));
        same!.Invoke(component, null);
        Assert.Equal("derived", component.Got);
        Calls.Invoke(component, "Jump");
        Assert.Equal("derived jump", component.Got);
    }

    [Fact]
    public void Messages_reach_active_nodes_with_or_without_their_text_and_a_lost_one_is_logged()
    {
        using StringWriter log = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Log = log });
        Derived component = new Node("a").Add<Derived>();
        Thread sender = new(() => Messages.Send("a", "Text", "hello"));
        sender.Start();
        // The message is certainly queued after the join, yet nothing has been called: delivery
        // waits for the frame.
        sender.Join();
        Assert.Equal("", component.Got);
        host.Frame();
        Assert.Equal("text hello", component.Got);
        // Jump takes no parameter, so the text is dropped. That does not count as a loss, and the
        // log stays empty.
        Messages.Send("a", "Jump", "ignored");
        host.Frame();
        Assert.Equal("derived jump", component.Got);
        Assert.Empty(log.ToString());
        // A message to an inactive node is not delivered later but logged with its method and
        // target.
        component.Node.Active = false;
        Messages.Send("a", "Same", "");
        host.Frame();
        Assert.Equal("derived jump", component.Got);
        Assert.Contains("Same to a", log.ToString());
    }
}
