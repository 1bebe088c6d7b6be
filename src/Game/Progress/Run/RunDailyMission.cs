namespace Game;

/// <summary>A daily mission that a run can bring forward.</summary>
public record struct RunDailyMission(DailyMissionType missionType, int missionTypeArg, int missionIndex);
