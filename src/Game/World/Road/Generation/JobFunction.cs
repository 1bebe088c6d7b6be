/*
 * Signature of the work that DelegateJob runs as a step.
 */
namespace Game;

public delegate JobStatus JobFunction(JobQueue queue);
