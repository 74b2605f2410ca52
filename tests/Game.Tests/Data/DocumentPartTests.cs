namespace Fenholt.Tests;

public class DocumentPartTests
{
    [Fact]
    public void A_field_keeps_its_type()
    {
        var fields = new OrderedDictionary<string, object?> { ["level"] = 3L, ["names"] = new List<object?>() };

        Assert.Equal(3, fields.GetFieldValueSafe<int>("level"));
        fields.SetFieldValueSafe("level", "5");
        Assert.Equal(5L, fields["level"]);
        Assert.Throws<CloudException>(() => fields.GetFieldValueSafe<int>("names"));
        Assert.Throws<CloudException>(() => fields.SetFieldValueSafe("place", 1));
        Assert.Equal(7, fields.GetOrCreateFieldValueSafe("place", 7));
    }

    [Fact]
    public async Task An_edited_part_is_stored_locally_and_uploaded_when_online()
    {
        using var folder = new TempFolder();
        var device = new Preferences(folder["preferences"]);
        var (uploads, online) = (0, false);
        var part = Open();
        await Assert.ThrowsAsync<InvalidOperationException>(() => part.Edit(room => room.RoomID = "a"));
        part.SaveCashToLocalData();

        await part.Edit(room => room.CompetitorsUIDs!.Add("Ada"));
        online = true;
        await part.Edit(room => room.CompetitorsUIDs!.Add("Bo"));

        var again = Open();
        again.LoadCashFromLocalData();
        Assert.Equal(["Ada", "Bo"], again.CashedDataObject.CompetitorsUIDs);
        Assert.Equal(1, uploads);
        device.Flush();

        DocumentDataPart<RoomData> Open()
        {
            var part = new DocumentDataPart<RoomData>(device, "room", () => new RoomData { CompetitorsUIDs = [] });
            part.Initialize(() => Task.FromResult(uploads++), () => online);
            return part;
        }
    }
}
