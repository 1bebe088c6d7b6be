namespace Game;

public sealed partial class DailyMissionsAsset
{
    public bool IsSlotActive(int slot) => NotYet.Answer(false);
    public int GetSkipCooldownRemaining(int slot) => NotYet.Answer(0);
    /// <summary>Gives an empty place a new mission once its time has come, and answers whether it has one.</summary>
    public bool RefreshSlot(int slot) => NotYet.Answer(false);
    public string GetSlotDescription(int slot) => NotYet.Answer("");
    public SpriteId GetSlotIcon(int slot) => NotYet.Answer<SpriteId>(default);
    public Sprite? GetSlotIconSprite(int slot) => NotYet.Answer<Sprite?>(null);
    public bool CanAssignToSlots(int index) => NotYet.Answer(false);
}
