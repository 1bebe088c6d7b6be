/*
 * Receives the finished job, whose instance is null when there was no template.
 */
namespace Varnel.Base;

public delegate void InstantiateDoneCallback(InstantiatePrefabJob job);
