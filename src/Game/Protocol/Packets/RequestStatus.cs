namespace Game;

/// <summary>How the server judges a request.</summary>
public enum RequestStatus : sbyte
{
    None = 0, Ok, NoPermission, NotImplemented, InternalError, DatabaseError, DatabaseConnectionError, BadNetworkVersion,
    BadInput = 8, NotAllowed, Ongoing, RateLimited, StopHandling, MAX,
}
