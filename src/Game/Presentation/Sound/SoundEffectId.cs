/*
 * Names the short effects that AudioSystem plays once, and by which it recognises a repeat or a
 * coin.
 */
namespace Game;

/// <summary>Each value is the name of a file.</summary>
public enum SoundEffectId
{
    None = 0, Car_Big, Car_Small, ShouJiJinBi, Stop, Brock, QiDong, ZhuangJi, Jump, Change, Minor, Beam, Upgrade, MissionUnlock,
    /// <summary>
    /// The written numbers equal those that counting on gives, so a name inserted earlier would
    /// make two share a value.
    /// </summary>
    Doors = 14, Enter, SiteUnlock, TuMeiMeiCollide, Jump_TuMeiMei, RankUp, ZuvovoCollide, Jump_Zuvovo, Click, Landing, Bling, Open,
    RewardShown = 26, RewardCollected, ChuangRu, ChuangChu, ShouJiDaoJu, FastLanding, SpecialJumpB, SpecialJumpL, WheelGet,
    TokenCollect = 35, DoubleCoin, HuMuJing, TanHuang, CiLi, Fly, One, Two, Three, OpenDoor, Jump_Dobbo, Jump_Glimber, SpecialJumpS,
    Jump_Ruckett = 48, JumpLaunch, JumpLand, Air, Completed, Fail, Cage, Press, Mushroom, XingLinCollider, RuckettCollider,
    DobboCollider = 59,
}
