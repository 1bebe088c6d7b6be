namespace Game;

/// <summary>What a <see cref="LoginClientPacket"/> asks for or answers.</summary>
public enum LoginAction : sbyte
{
    None = 0, RequestPuzzle, TryRegister, TryLogin, TryChangeNick, RegisterNickInUse, RegisterNickAvailable, RegisterBadNick,
    ChangeNickFail = 8, RegisterFail, RegisterSuccess, LoginSuccess, LoginFail, DisconnectMultipleLogins, MaintenanceMode,
}
