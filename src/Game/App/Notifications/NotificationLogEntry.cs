/*
 * Carries one notification as plain data; its texts start empty, not null, and its id counts only
 * once the log has added it.
 */
namespace Game;

public sealed class NotificationLogEntry
{
    public NotificationLogType type;
    public string title = "";
    public string fullText = "";
    public bool readed;
    public string arg1 = "";
    public float val1;
    public float val2;
    /// <summary>Given by the log.</summary>
    public int id;
    public Node? instance;
    public Vector3 pos;
    public GlobalType globalType;
    public GlobalType productType;
}
