namespace Engine;

/// <summary>A rule of the game that the content check applies beside its own.</summary>
public interface IContentCheck
{
    /// <summary>The rule's number, as it stands in messages: C and three digits, "C064" for rule 64.</summary>
    string Code { get; }
    void Check(ContentCheck check);
}
