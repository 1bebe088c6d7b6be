/*
 * Checks what Node.Copy takes along and which callbacks the copy receives. Holder carries
 * references to nodes and components, nested plain objects and fields with storage attributes, and
 * notes its callbacks in Calls. The tests build a small tree, copy it and compare both sides.
 */
namespace Engine.Tests.Scene;

public sealed class CopyTests
{
    /// <summary>
    /// Neither a node nor a component, so it is copied in depth, including its array and nested
    /// list.
    /// </summary>
    private sealed class Part
    {
        public Node? Target;
        public int[] Numbers = [];
        public List<Part> Smaller = [];
    }

    private sealed class Holder : Component
    {
        public Holder? Friend;
        public Node? Outside;
        public List<Part> Parts = [];
        [Stored] private int secret = 1;
        /// <summary>
        /// Left out of the copy, which therefore has the initial 7 and not the 99 set on the
        /// source.
        /// </summary>
        [NotStored] public int Fresh = 7;
        public readonly List<string> Calls = [];

        public int Secret { get => secret; set => secret = value; }

        /// <summary>
        /// Notes whether Friend was already linked to a node directly below the root, which shows
        /// that references are in place before creation is announced.
        /// </summary>
        protected override void OnCreate() => Calls.Add("create " + (Friend != null && Friend.Node.Parent == Node.Root));
        protected override void OnEnable() => Calls.Add("enable");
    }

    [Fact]
    public void References_inside_a_copied_tree_lead_into_the_copy_and_others_stay()
    {
        using TestHost host = new();
        Node outside = new("outside"), root = new("root"), child = new("child", root);
        Holder a = root.Add<Holder>(), b = child.Add<Holder>();
        a.Friend = b;
        a.Outside = outside;
        a.Secret = 5;
        a.Fresh = 99;
        a.Parts.Add(new Part { Target = child, Numbers = [1, 2], Smaller = [new Part { Target = root }] });

        Holder copy = root.Copy().Get<Holder>()!;

        Assert.Same(copy.Node.Child("child")!.Get<Holder>(), copy.Friend);
        Assert.Same(outside, copy.Outside);
        Assert.Same(copy.Node.Child("child"), copy.Parts[0].Target);
        Assert.Same(copy.Node, copy.Parts[0].Smaller[0].Target);
        Assert.Equal([1, 2], copy.Parts[0].Numbers);
        Assert.NotSame(a.Parts[0].Numbers, copy.Parts[0].Numbers);
        Assert.Equal((5, 7), (copy.Secret, copy.Fresh));
        Assert.Equal(["create True", "enable"], copy.Calls);
    }

    [Fact]
    public void A_circle_of_plain_objects_is_an_exception_and_no_crash()
    {
        using TestHost host = new();
        Holder holder = new Node("a").Add<Holder>();
        holder.Parts.Add(new Part());
        // The part now contains itself, so copying descends until the stack runs short. This
        // exception can be caught, whereas a real stack overflow would end the process.
        holder.Parts[0].Smaller.Add(holder.Parts[0]);
        Assert.Throws<InsufficientExecutionStackException>(() => holder.Node.Copy());
    }

    [Fact]
    public void Templates_get_no_callbacks_and_inactive_copies_only_their_creation()
    {
        using TestHost host = new();
        Node template = Node.Template("template");
        Holder inTemplate = template.Add<Holder>();
        // The copy takes over the inactive state, so it is created but not enabled until it is
        // activated below.
        template.Active = false;
        Node copy = template.Copy();
        Assert.Empty(inTemplate.Calls);
        Assert.Equal(["create False"], copy.Get<Holder>()!.Calls);
        copy.Active = true;
        Assert.Equal(["create False", "enable"], copy.Get<Holder>()!.Calls);
    }
}
