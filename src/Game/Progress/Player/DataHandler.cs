namespace Game;

/// <summary>
/// What the player owns and has reached. Whoever wants to change it asks here; a Try… answers whether it could be done.
/// </summary>
/// <remarks>
/// Sessions: what begins with a session and with a day, and the save outside of runs.<br/>
/// Upgrades: brings saves of older versions up to date.<br/>
/// Clock: sets right what was saved while the clock was ahead.<br/>
/// Settings: sounds, music and notifications.<br/>
/// Currencies: amounts, and everything that is given.<br/>
/// CurrencyKeys: where each currency is saved.<br/>
/// Spending: everything that is taken.<br/>
/// Energy: what runs cost, and how it comes back.<br/>
/// Chests: the chest that opens and those that wait behind it.<br/>
/// Shop: the free item, and what purchases give.<br/>
/// Wheel: the spins of the wheel of fortune.<br/>
/// Calendar: the rewards for coming every day.<br/>
/// Leaderboard: the challenge of a day against made-up opponents.<br/>
/// Missions: the story missions and the player's progress in them.<br/>
/// MissionRewards: what missions give when they are completed, claimed or reached.<br/>
/// MissionUnlocks: gives what the player's missions unlock, also to old saves.<br/>
/// DailyMissions: the places for daily missions and what stands in them.<br/>
/// DailyProgress: tells the player in his run how far a daily mission is.<br/>
/// Characters: which ones he has, and how he gets others.<br/>
/// Accessories: what characters wear.<br/>
/// Stunts: their levels and what those cost.<br/>
/// PowerUps: which ones he has.<br/>
/// PowerUpLevels: how long they last.<br/>
/// Unlocks: sites, and everything at once.<br/>
/// Repairs: the repairs of the meta area.<br/>
/// Server (in Online): what the player's progress asks of the network.<br/>
/// StuntVideo (in Online): a video that pays for a stunt.<br/>
/// Tutorials (in World): which explanations he has had.<br/>
/// </remarks>
public sealed partial class DataHandler : DataHandlerBase
{
    public static DataHandler? instance { get; private set; }

    public UserData userData { get; } = new();

    private static ResLoad Loader => ResLoad.instance!;
    private static GeneralConfigsAsset Configs => Loader.generalConfigsAsset;

    protected override UserValueStore CreateUserValueStore() => userData;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
