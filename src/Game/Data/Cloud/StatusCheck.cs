namespace Fenholt.Data;

/// <summary>Reads the status of a structure's level: only an active one can be reached.</summary>
public static class StatusCheck
{
    public enum Status { Active, NotActive }

    public static bool isActive(string? statusString) => statusString == "active";
}
