namespace Engine;

/// <summary>The numbers of the faults that the engine itself finds in content.</summary>
internal static class ContentCodes
{
    /// <summary>Text that is no JSON.</summary>
    public const string Text = "C101";
    /// <summary>A value of the wrong kind or size.</summary>
    public const string Value = "C102";
    /// <summary>A key, class, value or layer that nobody knows.</summary>
    public const string Name = "C103";
    /// <summary>Files that need each other to be read.</summary>
    public const string Circle = "C104";
    /// <summary>A file that cannot be read for another reason.</summary>
    public const string File = "C105";

    /// <summary>A line in the list of what is still to come that has become idle.</summary>
    public const string Later = "C106";
    /// <summary>A value that no code reads.</summary>
    public const string Unread = "C107";
    /// <summary>A file that nobody asks for.</summary>
    public const string Unused = "C108";

    /// <summary>A path that leads nowhere.</summary>
    public const string Missing = "C201";
    /// <summary>An asset that is something else than the field takes.</summary>
    public const string Type = "C202";
    /// <summary>A node that the template lacks.</summary>
    public const string Node = "C203";
    /// <summary>A reference that its object cannot do without and that no file sets.</summary>
    public const string Unset = "C204";
}
