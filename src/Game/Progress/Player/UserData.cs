/*
 * Adds nothing to UserValueStore; it is a sealed type of its own for the same store.
 */
namespace Game;

public sealed class UserData : UserValueStore;
