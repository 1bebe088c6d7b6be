namespace Engine.Tests.Scene;

public sealed class RemovalTests
{
    [Fact]
    public void A_removed_object_equals_null_wherever_it_is_referred_to()
    {
        using TestHost host = new();
        Node node = new("a");
        node.Remove();
        Assert.True(node != null);
        host.Frame();
        Assert.True(node == null);
        Assert.Null(node.Live());
    }
}
