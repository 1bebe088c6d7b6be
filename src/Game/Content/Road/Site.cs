namespace Game;

/// <summary>The places that a run leads through; each name is also the name of folders and files.</summary>
public enum Site : byte
{
    None = 0,
    MiniScene_MiniTown = 1,
    MiniScene_SweetTown = 2,
    MiniScene_FossilMuseum = 3,
    MiniScene_YouLeYuan = 4,
    MiniScene_Plante = 5,
    Highway_RobotFactory = 6,
    Highway_MagicForest = 7,
    Highway_SpaceStation = 8,
    Highway_Reserved_3 = 9,
    Highway_Reserved_4 = 10,
    Mountains_Mountaintop = 11,
    Mountains_Canyon = 12,
    Mountains_LavaCaves = 13,
    COUNT = 14,
}
