namespace Game;

/// <summary>The places that a run leads through; each name is also the name of folders and files.</summary>
public enum Site : byte
{
    None = 0, MiniScene_MiniTown, MiniScene_SweetTown, MiniScene_FossilMuseum, MiniScene_YouLeYuan, MiniScene_Plante,
    Highway_RobotFactory = 6, Highway_MagicForest, Highway_SpaceStation, Highway_Reserved_3, Highway_Reserved_4,
    Mountains_Mountaintop = 11, Mountains_Canyon, Mountains_LavaCaves, COUNT,
}
