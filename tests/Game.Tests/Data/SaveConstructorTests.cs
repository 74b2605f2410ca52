/*
 * Checks that uploads are limited to what they should contain. One test sends a single record to
 * the cloud of a device and compares the whole document before and after, the other inspects the
 * field map built for a settlement without sending it.
 */
namespace Fenholt.Tests;

public sealed class SaveConstructorTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task A_single_record_can_be_uploaded_without_changing_the_rest()
    {
        var (service, _) = await _device.Start();
        var before = CloudJson.Read(File.ReadAllBytes(_device.CloudDocument));
        service.dataAccessor.resources["gems"].value = 99;
        // Changed but not sent, so the cloud must keep the old number of coins.
        service.dataAccessor.resources["coins"].value = 98;

        _device.Do(() => service.dataAccessor.resources["gems"].sendToDatabase(service.Cloud!.Database));
        // The document is read from disk below, so the write must have arrived first.
        Assert.True(service.Cloud!.Database.WaitForPendingWrites(TimeSpan.FromSeconds(10)));

        ((FieldMap)((FieldMap)before["resources"]!)["gems"]!)["value"] = 99L;
        Assert.Equivalent(before, CloudJson.Read(File.ReadAllBytes(_device.CloudDocument)), strict: true);
    }

    [Fact]
    public void The_upload_of_a_map_contains_only_changed_structures()
    {
        var service = UserDocuments.Serve(new()
        {
            user_progress = new() { maps = new() { ["map-1"] = new() { user_structures = new() { ["a"] = new(), ["b"] = new(), ["c"] = new() } } } },
        });
        var map = service.GetMapData("map-1")!;
        map.structures.accessors["a"].hp = 1;
        map.structures.accessors["c"].hp = 3;

        var file = map.getFirestoreSaveFile();

        // Descends one key at a time to the structures. The untouched "b" must be missing there.
        foreach (var key in new[] { "user_progress", "maps", "map-1", "user_structures" }) file = (FieldMap)Assert.Single(file, pair => pair.Key == key).Value!;
        Assert.Equal(["a", "c"], file.Keys);
        Assert.Equal(3, ((FieldMap)file["c"]!)["hp"]);
    }
}
