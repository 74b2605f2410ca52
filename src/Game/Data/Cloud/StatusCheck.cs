namespace Fenholt.Data;

/// <summary>Checks the status of a structure's level. Only active levels can be built.</summary>
public static class StatusCheck
{
    public enum Status { Active, NotActive }

    public static bool isActive(string? statusString) => statusString == "active";
}
