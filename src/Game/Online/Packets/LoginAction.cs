/*
 * Selects the branch NetworkGeneralEvents takes on a login reply; it travels as one signed byte,
 * so both ends must agree on the numbers.
 */
namespace Game;

/// <summary>What a <see cref="LoginClientPacket"/> asks for or answers.</summary>
public enum LoginAction : sbyte
{
    None = 0,
    RequestPuzzle = 1,
    TryRegister = 2,
    TryLogin = 3,
    TryChangeNick = 4,
    RegisterNickInUse = 5,
    RegisterNickAvailable = 6,
    RegisterBadNick = 7,
    ChangeNickFail = 8,
    RegisterFail = 9,
    RegisterSuccess = 10,
    LoginSuccess = 11,
    LoginFail = 12,
    DisconnectMultipleLogins = 13,
    MaintenanceMode = 14,
}
