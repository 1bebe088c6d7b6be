namespace Varnel.Database;

/// <summary>Told that a job has run, well or not.</summary>
public delegate void DatabaseJobDone(DatabaseJob job);
