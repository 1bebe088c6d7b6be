namespace Game;

/// <summary>Something the shop sells or an offer gives. Without an id it stands for no offer.</summary>
public struct ShopItem()
{
    public string shopID = "";
    public TextId itemName;
    /// <summary>Set once the item is owned; none for things that can be bought again.</summary>
    public SaveFlagId nonConsumableSaveValue;
    public Structs.Value[] itemValues = [];
    public TextId offerDescription;
    public TextId secondOfferDescription;
    public SpriteId[] itemImages = [];
    public TextId[] itemNames = [];
    public float offlinePrice;
    public bool showValueStamp;
    public TextId valueStampText;
    public string valueStampTextArg = "";
    public int availabilityInHours;
    public IAPAvailability availability;
    /// <summary>When a timed offer was first shown.</summary>
    public SaveItemId availabilityHoursSaveValue;
    /// <summary>Flags of which any one hides the offer.</summary>
    public SaveFlagId[] blockingSaveValues = [];
    public IAPPlacement[] placements = [];
    public OfferLayoutType layoutType;
    [NotStored] public IAPPlacement runtimePlacement;
    /// <summary>Set on what stands in the list of subscriptions. Nothing in the game reads it yet.</summary>
    [NotStored] public bool isSubscription;
}
