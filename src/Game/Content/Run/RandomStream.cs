namespace Game;

/// <summary>The level's seeded generators; each use draws from its own, so that they do not disturb each other.</summary>
public enum RandomStream : byte { Default, Update_CheckPlayerPosition, Update_CheckChangeSite, BasicRunnerController, Generic, COUNT }
