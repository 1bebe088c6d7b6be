namespace Game;

public sealed partial class UserData : UserValueStore;
