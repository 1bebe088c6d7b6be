using System.Text;

namespace Varnel.Base;

public sealed partial class ObjectPool
{
    /// <summary>Lists all items in the log, in pieces that it can show.</summary>
    public void LogItems(Func<PoolItem, string>? describe)
    {
        LogItems("active ", AliveObjects, describe);
        LogItems("pooled ", free, describe);
    }

    private void WriteReturn(PoolItem item, int oldInstanceId)
    {
        if (!GameLog.IsLevelOn(GameLogLevel.DLevel3)) return;
        GameLog.Write(this, GameLogLevel.DLevel3,
            string.Create(CultureInfo.InvariantCulture,
            $"ReturnToPool {Name} id {item.Id} instanceId {oldInstanceId} newInstanceId {item.InstanceId} isPooled {item.IsPooled}"));
    }

    private void Write(string what, PoolItem item, string countName, bool withPath = false)
    {
        if (!GameLog.IsLevelOn(GameLogLevel.DLevel3)) return;
        GameLog.Write(this, GameLogLevel.DLevel3, string.Create(CultureInfo.InvariantCulture,
            $"{what}{Name}{countName}{free.Count} id {item.Id} instanceId {item.InstanceId}")
            + (withPath ? " " + Tools.getFullPath(item.Node) : ""));
    }

    private void LogItems(string title, IEnumerable<PoolItem> items, Func<PoolItem, string>? describe)
    {
        const int longest = 1000;
        StringBuilder text = new(title + Name);
        int index = 0;
        foreach (PoolItem item in items)
        {
            string line = "\nindex " + ByteOrderUtil.IntToText(index++) + " " + Tools.getFullPath(item.Node) + " "
                + item.Node.Position.ToString(null, CultureInfo.InvariantCulture) + (describe is null ? "" : " " + describe(item));
            if (text.Length + line.Length > longest) GameLog.Write(this, TextUtil.TakeText(text));
            text.Append(line);
        }
        GameLog.Write(this, TextUtil.TakeText(text));
    }
}
