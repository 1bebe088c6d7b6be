/*
 * Both methods pass the value they were given to NotYet.Answer, whatever the key.
 */
namespace Game;

public sealed partial class SaveValueLimitsAsset
{
    public int applyIntLimit(SaveItemId key, int value) => NotYet.Answer<int>(value);
    public long applyLongLimit(SaveStringId key, long value) => NotYet.Answer<long>(value);
}
